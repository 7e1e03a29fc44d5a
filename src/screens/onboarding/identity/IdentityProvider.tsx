import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';

import type { Photo } from '@/components/cameras/Camera.types';
import { forgetPhotos } from '@/platform/photoCache';
import { noop } from '@/utils/noop';

import type { DniData } from './DniData';
import type { LifeTestKind } from './lifeTests';

/** What was kept of a photo: a file to show, and its `base64` as the bank takes it. */
export type Picture = Photo & { base64: string };

/** Who the applicant is, as far as the steps have found out. */
export type Identity = {
  front?: Picture;
  back?: Picture;
  selfie?: Picture;
  lifeTest?: Picture & { gesture: LifeTestKind };
  /** The text of the last barcode in sight, whichever side it was on. */
  barcode?: string;
  document?: DniData;
};

const forgetFiles = () => void forgetPhotos().catch(noop);

const IdentityContext = createContext({
  identity: {} as Identity,
  keep: noop as (found: Identity) => void,
  /** For new photos, and as soon as the bank has the old ones. */
  forget: noop,
});

export const useIdentity = () => useContext(IdentityContext);

/** Holds the applicant's photos and data. They are gone with its pages, whether the opening ends, is left or times out. */
export function IdentityProvider({ children }: { children: ReactNode }) {
  const [identity, setIdentity] = useState<Identity>({});
  useEffect(() => {
    forgetFiles(); // a camera that was left may have finished its photo afterwards
    return forgetFiles;
  }, []);

  const keep = (found: Identity) => setIdentity((before) => ({ ...before, ...found }));
  function forget() {
    setIdentity({});
    forgetFiles();
  }
  return <IdentityContext value={{ identity, keep, forget }}>{children}</IdentityContext>;
}
