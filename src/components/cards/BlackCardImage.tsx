import { AppPicture } from '@/components/drawings/AppPicture';

/** The Zafir card held upright, beside its offer. */
export const BlackCardImage = () => <AppPicture name="TC-vertical-green-black" width={60} height={90} />;
