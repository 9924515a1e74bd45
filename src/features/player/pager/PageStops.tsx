type Props = {count: number};

/** Android's list knows by itself where its pages end. */
export const PageStops = (_: Props) => null;
