/** What the phone service knows of the viewer's number. */
export type PhoneState = {
  phone?: string | null;
  isVerify?: boolean;
  isAcceptWhatsapp?: boolean;
  isAcceptSms?: boolean;
};

export type MessagingConsents = {whatsapp: boolean; sms: boolean};

export type PhoneMirror = {hasPhoneNumber: boolean; consents: MessagingConsents};

/** A number counts once it is verified. */
export const toPhoneMirror = ({phone, isVerify, isAcceptWhatsapp, isAcceptSms}: PhoneState): PhoneMirror => ({
  hasPhoneNumber: Boolean(phone) && isVerify === true,
  consents: {whatsapp: isAcceptWhatsapp === true, sms: isAcceptSms === true},
});
