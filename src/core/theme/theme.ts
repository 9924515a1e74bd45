/** The one colour table of the app. A number behind White or Black is the opacity in percent. */
export const theme = {
  // Backgrounds
  bgPrimary: '#040405',
  bgSecondary: '#16161A',
  bgAccent: '#4500FF',
  bgTertiary: '#1F2024',
  bgQuarternary: '#25262B',
  bgAccentSecondary: '#1C1559',
  bgWhite: 'rgba(255, 255, 255, 100)',
  bgWhite10: 'rgba(255, 255, 255, 0.1)',
  bgInverse: '#F2F2F7',

  // Modal surfaces
  bgModalPrimary: '#1C1C21',
  bgModalSecondary: '#2C2D36',
  bgToastAccent: '#331482',
  borderDividerPrimaryModal: '#35353D',
  modalBackgroundGradientPurple: '#282245',
  modalBackgroundGradientDarkGrey: '#1F1F26',
  modalOverlayBlack90: 'rgba(0, 0, 0, 0.9)',

  // Player surfaces, texts and icons
  textPlayerPrimary: 'rgba(255, 255, 255, 0.93)',
  textPlayerSecondary: 'rgba(255, 255, 255, 0.76)',
  textPlayerTertiary: 'rgba(255, 255, 255, 0.5)',
  iconPlayerPrimary: 'rgba(255, 255, 255, 0.93)',
  iconPlayerSecondary: 'rgba(255, 255, 255, 0.76)',
  iconPlayerTertiary: 'rgba(255, 255, 255, 0.5)',
  bgPlayerPrimary: 'rgba(0, 0, 0, 100)',
  bgPlayerSecondary: 'rgba(0, 0, 0, 0.7)',
  bgPlayerTertiary: 'rgba(255, 255, 255, 0.2)',

  // Overlays
  bgOverlayPrimary: 'rgba(0, 0, 0, 0.7)',
  bgOverlayPrimaryWhite: 'rgba(255, 255, 255, 0.14)',
  bgOverlaySecondaryDark: 'rgba(0, 0, 0, 0.78)',
  bgOverlayTertiary: 'rgba(0, 0, 0, 0.8)',
  textOverlayPrimary: 'rgba(255, 255, 255, 0.76)',
  textOverlaySecondary: 'rgba(255, 255, 255, 0.6)',
  textOverlayTertiary: 'rgba(255, 255, 255, 0.36)',
  iconOverlayPrimary: 'rgba(255, 255, 255, 0.76)',
  iconOverlaySecondary: 'rgba(255, 255, 255, 0.6)',
  iconOverlayTertiary: 'rgba(255, 255, 255, 0.36)',

  // Buttons
  btnPrimary: 'rgba(255, 255, 255, 100)',
  btnSecondary: '#2C2D36',
  btnAccent: '#4500FF',
  btnTertiary: '#1F2024',
  btnQuarternary: '#35353D',
  btnInActive: '#9499A3',
  btnInactiveGray470: '#363842',

  // Tab bar
  tabBarInactive: '#8E8E94',
  tabBarActive: 'rgba(255, 255, 255, 100)',

  // Icons
  iconPrimary: '#F2F2F7',
  iconOnColor: 'rgba(255, 255, 255, 100)',
  iconSecondary: '#BFC0C7',
  iconDisable: '#4D4E57',
  iconInactive: 'rgba(255, 255, 255, 0.2)',
  iconTertiary: '#8E8E94',
  iconQuarternary: '#666870',
  iconFifth: '#EE5F6F',
  iconAccent: '#4500FF',
  iconInverse: '#040405',
  iconError: '#E53B32',

  // Texts
  textPrimary: '#F2F2F7',
  textOnColor: 'rgba(255, 255, 255, 100)',
  textSecondary: '#BFC0C7',
  textSuccess: '#5EE18D',
  textDisable: '#1F2024',
  textTertiary: '#8E8E94',
  textQuarternary: '#666870',
  textFifth: '#FFC636',
  textAccentSecondary: '#6678FF',
  textLineThrough: '#FF443A',
  textAccentTertiary: '#FFC93A',
  textAccentPurple: '#3915A6',
  textAccentPink: '#E23588',
  textAccentBluePurple: '#27008C',
  textAccentLightBluePurple: '#B0B9FF',
  textInactiveGray: '#AAAEB6',
  textInactiveGray200: '#AEAEB5',
  textWhite80: 'rgba(255, 255, 255, 0.8)',
  textBluePurple50: '#E6E7FF',
  textGray80: '#DADDE3',
  textInActiveGray240: '#9499A3',
  textInverse: '#040405',
  textRedBadge: '#A82D26',
  textWhite40: 'rgba(255, 255, 255, 0.4)',
  textGray100: '#D3D3D9',
  textWhite30: 'rgba(255, 255, 255, 0.3)',
  /** Only takes up room. Android would draw a text in `transparent` black, and one without any colour without its shadow. */
  textUnseen: 'rgba(255, 255, 255, 0.004)',

  // Accents
  accent: '#4500FF',
  accentReserve: '#4500FF',
  alphaPurple: '#B4AFFF20',
  bluePurple400: '#4E45FF',
  bluePurple700: '#3200B5',

  // Errors
  error: '#E53B32',
  pinkError: '#FB6992',
  bgError: '#3B0F0E',
  errorIconBase: '#FB696A',

  // Borders
  borderMain: '#35353D',
  borderDividerPrimary: '#1C1C21',
  borderMainSecondary: '#35353D',
  borderMainTertiary: 'rgba(255, 255, 255, 0.2)',
  borderMainAccent: '#4500FF',
  borderAccentSecondary: '#814DE2',
  borderWhite10: 'rgba(255, 255, 255, 0.1)',
  borderWhite40: 'rgba(255, 255, 255, 0.4)',
  borderGray80: '#DADDE3',

  // Gradients
  linearGradientMainPurple: 'rgba(28, 21, 119, 0.55)',
  linearGradientMainBlack: 'rgba(47, 0, 84, 0)',

  // Inputs
  inputBg: 'rgba(0, 0, 0, 0.5)',
  inputPlaceholder: '#737475',
} as const;
