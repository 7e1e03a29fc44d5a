type Scanner = { onBarcodeScanned: (codes: { rawValue: string }[]) => void };

/** One of the many objects that a camera consists of. What it isn't known for it answers with another one. */
const part = (known: Record<string, unknown> = {}): object =>
  new Proxy(known, {
    get: (_, name: string) => (name in known || name === 'then' ? known[name] : () => part()),
  });

/** A camera that shows nothing. Its scanner reads what is held before it. */
export class Camera {
  #scanner: Scanner | undefined;
  /** The owner says no, until they change it in the phone's settings. */
  isRefused = false;
  /** How often the app has asked whether it may be used. */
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
