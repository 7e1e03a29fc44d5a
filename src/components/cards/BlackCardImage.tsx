import { AppPicture } from '@/components/drawings/AppPicture';

/** A vertical picture of the Zafir card, shown beside its offer. */
export const BlackCardImage = () => <AppPicture name="TC-vertical-green-black" width={60} height={90} />;
