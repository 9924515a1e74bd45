import {theme} from '#/core/theme/theme';

export const OPTION_COLORS = {
  selected: {backgroundColor: theme.bluePurple400, borderColor: theme.borderWhite40},
  idle: {backgroundColor: 'rgba(88, 88, 147, 0.6)', borderColor: theme.borderWhite10},
} as const;
