import { forgetPhotos } from '@/platform/photoCache';
import SessionStore from '@/store/SessionStore';
import { noop } from '@/utils/noop';

import { cameraStore } from './cameraStore';

/** Takes the applicant's pictures out of memory and off the phone. The bank has them, or nobody needs them. */
export function forgetPictures(): void {
  cameraStore.cleanCameraStore();
  Object.assign(SessionStore.onboarding, {
    frontImage: '',
    dorsoImage: '',
    selfie: '',
    selfieUri: undefined,
    lifeTest: { image: '', lifeTestOption: {} },
  });
  forgetPhotos().catch(noop);
}
