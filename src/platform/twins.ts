// Nobody imports this file: it compiles only while each browser's twin offers what the phone's file does.

type Same<Phone, Browser extends Phone> = [Phone, Browser];

export type Twins = [
  Same<typeof import('./alert'), typeof import('./alert.web')>,
  Same<typeof import('./back'), typeof import('./back.web')>,
  Same<typeof import('./biometrics'), typeof import('./biometrics.web')>,
  Same<typeof import('./clipboard'), typeof import('./clipboard.web')>,
  Same<typeof import('./contacts'), typeof import('./contacts.web')>,
  Same<typeof import('./device'), typeof import('./device.web')>,
  Same<typeof import('./deviceCredential'), typeof import('./deviceCredential.web')>,
  Same<typeof import('./exitApp'), typeof import('./exitApp.web')>,
  Same<typeof import('./files'), typeof import('./files.web')>,
  Same<typeof import('./integrity'), typeof import('./integrity.web')>,
  Same<typeof import('./keychain'), typeof import('./keychain.web')>,
  Same<typeof import('./links'), typeof import('./links.web')>,
  Same<typeof import('./location'), typeof import('./location.web')>,
  Same<typeof import('./network'), typeof import('./network.web')>,
  Same<typeof import('./open'), typeof import('./open.web')>,
  Same<typeof import('./pdf'), typeof import('./pdf.web')>,
  Same<typeof import('./push'), typeof import('./push.web')>,
  Same<typeof import('./reducedMotion'), typeof import('./reducedMotion.web')>,
  Same<typeof import('./share'), typeof import('./share.web')>,
  Same<typeof import('./toast'), typeof import('./toast.web')>,
  Same<typeof import('./updates'), typeof import('./updates.web')>,
];
