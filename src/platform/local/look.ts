/** What the services show themselves looks like the app around it. */
export const look = {
  ground: '#040405',
  surface: '#1F2024',
  raised: '#2C2D36',
  line: '#35353D',
  scrollbar: '#55565E',
  text: '#F2F2F7',
  quietText: '#BFC0C7',
  onAccent: '#FFFFFF',
  accent: '#4500FF',
  /** The accent as a colour of texts. */
  link: '#B7A3FF',
  regular: 'AlbertSans-Regular',
  semiBold: 'AlbertSans-SemiBold',
} as const;
