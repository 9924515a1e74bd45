/** Keeps files up to a total size; the ones unused for longest go first. */
export class RecentFiles<File extends {size: number}> {
  private readonly files = new Map<string, File>();
  private total = 0;

  constructor(private readonly maxSize: number) {}

  has = (key: string) => this.files.has(key);

  get(key: string) {
    const file = this.files.get(key);
    if (file) {
      this.files.delete(key);
      this.files.set(key, file);
    }
    return file;
  }

  /** Gives the keys that had to make room, the new one among them when it alone is too large. */
  add(key: string, file: File): string[] {
    this.delete(key);
    if (file.size > this.maxSize) return [key];
    this.files.set(key, file);
    this.total += file.size;
    return this.shrinkTo(this.maxSize);
  }

  /** Gives the keys that have to go for so many bytes. */
  makeRoom = (size: number) => this.shrinkTo(Math.max(0, this.total - size));

  delete(key: string) {
    this.total -= this.files.get(key)?.size ?? 0;
    this.files.delete(key);
  }

  private shrinkTo(size: number) {
    const removed: string[] = [];
    for (const oldest of this.files.keys()) {
      if (this.total <= size) break;
      this.delete(oldest);
      removed.push(oldest);
    }
    return removed;
  }
}
