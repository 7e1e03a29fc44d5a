import type { firstPictograms } from './firstPictograms';
import type { illustrations } from './illustrations/illustrations';
import type { laterPictograms } from './laterPictograms';

type Registered<Group extends 'names' | 'pictures'> =
  keyof (typeof firstPictograms)[Group] | keyof (typeof laterPictograms)[Group];

/** The names of the small drawings, from `scripts/pictograms.json`. `Zivu` and `AppPicture` draw all of them. */
export type PictogramName = Registered<'names'> | Registered<'pictures'>;

/**
 * What `Zivu` draws: small drawings, and bank logos by the bank's code. Names may come from the server: for an unknown
 * one, the space stays empty.
 */
export type DrawingName = PictogramName | `banco${string}`;

type PhoneCompany = 'claro' | 'movistar' | 'personal' | 'tuenti';
type Address = `/${string}` | `${string}:${string}`;

/** What `AppPicture` draws: the app's own pictures, logos of phone companies, and images by URL. */
export type PictureName = PictogramName | keyof typeof illustrations | PhoneCompany | Address;
