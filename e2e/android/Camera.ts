type Scanner = { onBarcodeScanned: (codes: { rawValue: string }[]) => void };

/** A fake object of the camera's libraries. Every member that isn't in `known` is a method that returns another one. */
const part = (known: Record<string, unknown> = {}): object =>
  new Proxy(known, {
    get: (_, name: string) => (name in known || name === 'then' ? known[name] : () => part()),
  });

/** A fake camera without pictures. Its scanner reads the codes that are given to `hold`. */
export class Camera {
  #scanner: Scanner | undefined;
  /** Whether the owner refuses to let the app use the camera, until they change that in the phone's settings. */
  isRefused = false;
  /** How often the app has asked for permission. */
  asked = 0;

  /** `NitroModulesProxy`: where the camera's libraries find their native side. */
  readonly modules = {
    createHybridObject: (name: string) =>
      name === 'BarcodeScannerFactory' ? this.#scanners : this.#cameras(),
  };

  hold(code: string): boolean {
    this.#scanner?.onBarcodeScanned([{ rawValue: code }]);
    return this.#scanner !== undefined;
  }

  readonly #cameras = () => {
    const status = () => (this.isRefused ? 'not-determined' : 'authorized');
    const known = {
      requestCameraPermission: async () => {
        this.asked += 1;
        return false;
      },
      createDeviceFactory: async () => part(),
      createOrientationManager: () => part({ currentOrientation: 'up' }),
      createCameraSession: async () => part({ configure: async () => [part()] }),
    };
    return part(Object.defineProperty(known, 'cameraPermissionStatus', { get: status }));
  };
  readonly #scanners = {
    createBarcodeScannerOutput: (scanner: Scanner) => {
      this.#scanner = scanner;
      return part();
    },
  };
}
