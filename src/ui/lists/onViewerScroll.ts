/** Lists report the viewer's drags themselves here. */
export const onViewerScroll = (_listener: () => void) => () => {};
