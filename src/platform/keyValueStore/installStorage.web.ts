/** Its entries are its own properties, as in the browser's. */
class MemoryStorage implements Storage {
  [key: string]: unknown;

  get length() {
    return Object.keys(this).length;
  }

  key(index: number) {
    return Object.keys(this)[index] ?? null;
  }

  getItem(key: string) {
    return Object.hasOwn(this, key) ? String(this[key]) : null;
  }

  setItem(key: string, value: string) {
    this[key] = value;
  }

  removeItem(key: string) {
    delete this[key];
  }

  clear() {
    for (const key of Object.keys(this)) delete this[key];
  }
}

function isRefused() {
  try {
    return !window.localStorage;
  } catch {
    return true;
  }
}

// A browser may refuse all storage. Then the app keeps everything in memory, as long as the page is open.
if (isRefused()) {
  Object.defineProperty(window, 'localStorage', {value: new MemoryStorage()});
  // They are refused, too, and nobody waits for locks that aren't there.
  Reflect.deleteProperty(Navigator.prototype, 'locks');
}

export {};
