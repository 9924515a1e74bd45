/** Ids become names of files and folders: one that leads elsewhere, or to the folder itself, is none. */
export const isSafeName = (id: string) => id !== '' && id !== '.' && id !== '..' && !/[/\\]/.test(id);
