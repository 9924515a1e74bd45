import {type ModalHandle} from '#/ui/sheets/ModalHandle';

/**
 * A menu and the sheets that it opens. Each rises over the one before, which falls once it is covered. Who leaves a
 * sheet without a choice is back in the menu; a choice leads to the picture, which is the end.
 */
export class SheetChain {
  private readonly handles = new Map<string, ModalHandle>();
  private readonly open = new Set<string>();
  /** Nothing: the picture. */
  private wanted: string | undefined;
  private next: (() => void) | undefined;

  readonly register = (name: string, handle: ModalHandle | null) => {
    if (handle) this.handles.set(name, handle);
    else this.handles.delete(name);
  };
  readonly show = (name: string) => {
    this.wanted = name;
    this.next = undefined;
    this.open.add(name);
    this.handles.get(name)?.present();
  };
  /** The viewer has chosen: the open sheet leads to the picture. */
  readonly settle = () => {
    this.wanted = undefined;
  };
  /** Closes all of them. What follows in place of the end isn't a sheet. */
  readonly end = (next?: () => void) => {
    this.wanted = undefined;
    this.next = next;
    this.closeAllBut();
  };

  /** What the sheet has to tell. */
  listen(name: string, onEnd: () => void) {
    return {
      onShown: () => {
        if (this.wanted === name) this.closeAllBut(name);
        else this.handles.get(name)?.dismiss();
      },
      onClosing: () => {
        if (this.wanted === name || this.wanted === undefined) this.leave(name);
      },
      onDismiss: () => {
        this.open.delete(name);
        if (this.open.size === 0) (this.next ?? onEnd)();
      },
      onLeave: () => this.leave(name),
    };
  }

  private leave(name: string) {
    if (this.wanted === name && name !== 'menu') this.show('menu');
    else this.end(this.next);
  }
  private closeAllBut(name?: string) {
    for (const [other, handle] of this.handles) if (other !== name) handle.dismiss();
  }
}
