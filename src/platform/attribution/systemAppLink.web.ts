/** Nothing is installed from an advertisement here. */
export const fetchSystemAppLink = async (): Promise<string | null> => null;
