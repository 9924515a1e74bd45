export const EPHONE_LIST_ITEM = {
  ADD_PHONE_NUMBER: 'add_phone_number',
  CHANGE_PHONE_NUMBER: 'change_phone_number',
  DELETE_PHONE_NUMBER: 'delete_phone_number',
} as const;
export type EPHONE_LIST_ITEM = (typeof EPHONE_LIST_ITEM)[keyof typeof EPHONE_LIST_ITEM];
