namespace CardEngine;

public partial class CardGraphicsInterfaceScript
{
    public enum UpdateType
    {
        MOVE = 0,
        MOVE_SHUFFLE = 1,

        /// <summary>Cards leave one after another, pile by pile.</summary>
        MOVE_DELAY = 2,

        GAME_START = 3,
        ADD_CARDS = 4,
        REMOVE_CARDS = 5,

        /// <summary>As <see cref="MOVE_DELAY"/>, through the point where cards are dealt.</summary>
        DEAL = 6,

        /// <summary>Each pile gets a card in turn.</summary>
        DEAL_ALT = 7,

        /// <summary>Only time passes.</summary>
        DELAY = 8,

        UPDATE_UI = 9,

        /// <summary>A possible state, shown while somebody drags.</summary>
        PREVIEW = 10,

        UN_PREVIEW = 11,
        CLEAR = 12,

        /// <summary>As <see cref="MOVE"/>, without a usual time.</summary>
        OTHER = 13,
    }

    /// <summary>One update as a game sends it.</summary>
    public struct UpdateGraphicsData
    {
        public List<SimpleCardStruct>? simpleCardsList;
        public List<CardContainerScript>? containersList;
        public List<SimpleContainerStruct>? simpleContainersList;
        public UpdateType updateType;

        /// <summary>Seconds; 0 or less for the usual time.</summary>
        public float timeForUpdate;

        public CardUpdateInfoScript? updateScript;
    }
}
