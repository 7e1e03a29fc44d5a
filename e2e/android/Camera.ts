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
  /** Whether another app uses the camera. */
  isInUse = false;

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
      createCameraSession: async () => this.#session(),
    };
    return part(Object.defineProperty(known, 'cameraPermissionStatus', { get: status }));
  };
  /** Tells its listeners that the camera starts, or that another app uses it. Its lamp is missing. */
  readonly #session = () => {
    const [started, interrupted] = [new Set<() => void>(), new Set<() => void>()];
    const addTo = (listeners: Set<() => void>) => (listener: () => void) => {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    };
    const setTorchMode = async () => {
      throw new Error('No flash unit');
    };
    return part({
      configure: async () => [part({ setTorchMode })],
      addOnStartedListener: addTo(started),
      addOnInterruptionStartedListener: addTo(interrupted),
      start: async () => {
        for (const tell of this.isInUse ? interrupted : started) tell();
      },
    });
  };
  readonly #scanners = {
    createBarcodeScannerOutput: (scanner: Scanner) => {
      this.#scanner = scanner;
      return part();
    },
  };
}
