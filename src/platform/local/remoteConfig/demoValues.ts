export const demoValues: Record<string, string> = {};
