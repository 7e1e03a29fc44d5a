/** The least height: large letters make a banner grow. */
export const BANNER_HEIGHT = 87;
/** Between two banners, and below them for their shadows. */
export const BANNER_GAP = 8;
/** The next banner looks in at the edge of the screen. */
export const bannerWidth = (screen: number) => screen - 80;
/** There, texts and pictures are smaller. */
export const isSmallScreen = (screen: number) => screen <= 375;
