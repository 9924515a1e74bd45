/**
 * Ids become names of files and folders: one that leads elsewhere, or to the folder itself, is none. In an address
 * "%2F" is a slash, too.
 */
export const isSafeName = (id: string) => id !== '' && id !== '.' && id !== '..' && !/[/\\%]/.test(id);
