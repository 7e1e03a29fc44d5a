import type { firstPictograms } from './firstPictograms';
import type { illustrations } from './illustrations/illustrations';
import type { laterPictograms } from './laterPictograms';

type Registered<Group extends 'names' | 'pictures'> =
  keyof (typeof firstPictograms)[Group] | keyof (typeof laterPictograms)[Group];

/** The small drawings, which `scripts/pictograms.json` names. `Zivu` and `AppPicture` draw them all. */
export type PictogramName = Registered<'names'> | Registered<'pictures'>;

/**
 * What `Zivu` draws: small drawings, and banks by their code. Where the bank sends such a name, it is taken at its
 * word: one that nobody knows leaves its room empty.
 */
export type DrawingName = PictogramName | `banco${string}`;

type PhoneCompany = 'claro' | 'movistar' | 'personal' | 'tuenti';
type Address = `/${string}` | `${string}:${string}`;

/** What `AppPicture` draws: the app's own pictures, phone companies, and images by their address. */
export type PictureName = PictogramName | keyof typeof illustrations | PhoneCompany | Address;
