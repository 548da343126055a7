namespace CardEngine;

/// <summary>Where a pile's selection object goes, and what of it follows a card.</summary>
public enum SelectionType
{
    JUST_ENABLE = 0,
    TOP_CARD = 1,
    BOT_CARD = 2,
    TOP_CARD_JUST_POSITION = 3,
    BOT_CARD_JUST_POSITION = 4,
    TOP_AND_BOT_CARD = 5,
    ASSIGN_TOP_CARDS_POS_AND_ROT = 6,
    ASSIGN_BOT_CARDS_POS_AND_ROT = 7,
    ASSIGN_TOP_CARDS_POS_ROT_SCALE = 8,
    ASSIGN_BOT_CARDS_POS_ROT_SCALE = 9,
}
