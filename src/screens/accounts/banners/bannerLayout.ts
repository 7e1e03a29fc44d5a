/** Minimum height: a banner grows with the font size. */
export const BANNER_HEIGHT = 87;
/** Space between two banners, and below them for their shadows. */
export const BANNER_GAP = 8;
/** Leaves room for a part of the next banner at the edge of the screen. */
export const bannerWidth = (screen: number) => screen - 80;
/** Whether a screen is so narrow that banners need smaller texts and pictures. */
export const isSmallScreen = (screen: number) => screen <= 375;
