// The one function that is used of a package without types.
declare module 'react-dom' {
  export function flushSync(run: () => void): void;
}
