package android.app;

import android.content.Context;

/** The program that runs. */
public class Activity extends Context { }
