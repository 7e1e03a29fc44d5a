import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';

import type { Photo } from '@/components/cameras/Camera.types';
import { forgetPhotos } from '@/platform/photoCache';
import { noop } from '@/utils/noop';

import type { DniData } from './DniData';
import type { LifeTestKind } from './lifeTests';

/** A cropped photo: a file to show, and its content, `packed` for the bank. */
export type Picture = Photo & { packed: string };

/** The applicant's photos and data, as far as the steps have collected them. */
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
  /** Deletes photos and data. Called before new photos are taken, and once the bank has them. */
  forget: noop,
});

export const useIdentity = () => useContext(IdentityContext);

/** Holds the applicant's photos and data. They are deleted when the opening's screens close, for whatever reason. */
export function IdentityProvider({ children }: { children: ReactNode }) {
  const [identity, setIdentity] = useState<Identity>({});
  useEffect(() => {
    forgetFiles(); // a camera may have saved a photo after the last opening was left
    return forgetFiles;
  }, []);

  const keep = (found: Identity) => setIdentity((before) => ({ ...before, ...found }));
  function forget() {
    setIdentity({});
    forgetFiles();
  }
  return <IdentityContext value={{ identity, keep, forget }}>{children}</IdentityContext>;
}
