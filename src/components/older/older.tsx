import { type ComponentType, lazy, Suspense } from 'react';

type Parts = typeof import('./index');

/** Returns a component whose code loads when it first renders. */
export function older<Name extends keyof Parts>(name: Name): Parts[Name] {
  const Part = lazy(async () => ({ default: (await import('./index'))[name] as ComponentType<object> }));
  const part = (props: object) => (
    <Suspense fallback={null}>
      <Part {...props} />
    </Suspense>
  );
  return part as Parts[Name];
}
