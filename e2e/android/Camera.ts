type Scanner = { onBarcodeScanned: (codes: { rawValue: string }[]) => void };

/** One of the many objects that a camera consists of. What it isn't known for it answers with another one. */
const part = (known: Record<string, unknown> = {}): object =>
  new Proxy(known, {
    get: (_, name: string) => (name in known || name === 'then' ? known[name] : () => part()),
  });

/** A camera that may be used and shows nothing. Its scanner reads what is held before it. */
export class Camera {
  #scanner: Scanner | undefined;

  /** `NitroModulesProxy`: where the camera's libraries find their native side. */
  readonly modules = {
    createHybridObject: (name: string) => (name === 'BarcodeScannerFactory' ? this.#scanners : this.#cameras),
  };

  hold(code: string): boolean {
    this.#scanner?.onBarcodeScanned([{ rawValue: code }]);
    return this.#scanner !== undefined;
  }

  readonly #cameras = part({
    cameraPermissionStatus: 'authorized',
    createDeviceFactory: async () => part(),
    createOrientationManager: () => part({ currentOrientation: 'up' }),
    createCameraSession: async () => part({ configure: async () => [part()] }),
  });
  readonly #scanners = {
    createBarcodeScannerOutput: (scanner: Scanner) => {
      this.#scanner = scanner;
      return part();
    },
  };
}
