/** The views that are there, by id. Each target says what a view offers to a player. */
export function createPlayerViews<View>() {
  const views = new Map<string, View>();
  return {
    mount(viewId: string, view: View) {
      views.set(viewId, view);
      return () => {
        if (views.get(viewId) === view) views.delete(viewId);
      };
    },
    find(viewId: string): View {
      const view = views.get(viewId);
      if (!view) throw new Error(`unknown instanceId: ${viewId}`);
      return view;
    },
  };
}
