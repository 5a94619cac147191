import { type PlainKey, Translator } from '../../../i18n/Translator';

export interface ShareTarget {
  /** In reports of its use. */
  socialName: string;
  action: string;
  label: PlainKey | 'SMS';
  icon: string;
  /** Of the app with the message in it. What has none goes to the phone's own share sheet. */
  address?: (message: string) => string;
}

const KAKAO: ShareTarget = {
  socialName: 'kakao',
  action: 'kakaotalk',
  label: 'KakaoTalk',
  icon: 'kakaotalk',
};
const LINE: ShareTarget = {
  socialName: 'line',
  action: 'line',
  label: 'LINE',
  icon: 'line',
  address: (message) => `line://msg/text/${message}`,
};
const WHATSAPP: ShareTarget = {
  socialName: 'whatsapp',
  action: 'whatsapp',
  label: 'WhatsApp',
  icon: 'whatsapp',
  address: (message) => `whatsapp://send?text=${message}`,
};
export const COPY_LINK: ShareTarget = {
  socialName: 'link',
  action: 'link',
  label: 'CopyLink',
  icon: 'copyLink',
};
export const ETC: ShareTarget = { socialName: 'etc', action: 'etc', label: 'Etc', icon: 'etc' };

const TARGETS: readonly ShareTarget[] = [
  KAKAO,
  LINE,
  WHATSAPP,
  COPY_LINK,
  {
    socialName: 'facebook',
    action: 'facebook',
    label: 'Facebook',
    icon: 'facebook2',
    address: (message) => `fb-messenger://share?link=${message}`,
  },
  {
    socialName: 'twitter',
    action: 'twitter',
    label: 'Twitter',
    icon: 'twitter',
    address: (message) => `twitter://post?message=${message}`,
  },
  {
    socialName: 'message',
    action: 'message',
    label: 'SMS',
    icon: 'sms',
    // iPhones take only what follows "&", Android what is in the query.
    address: (message) => `sms:?&body=${message}`,
  },
  {
    socialName: 'email',
    action: 'email',
    label: 'Email',
    icon: 'email',
    address: (message) =>
      `mailto:?subject=${encodeURIComponent(Translator.t('messageTitle'))}&body=${message}`,
  },
  ETC,
];

const NOT_USED_IN: { [country: string]: readonly ShareTarget[] | undefined } = {
  KR: [LINE, WHATSAPP],
  ...Object.fromEntries(['JP', 'TH', 'TW'].map((country) => [country, [KAKAO, WHATSAPP]])),
  ...Object.fromEntries(['ID', 'SA', 'SG', 'HK'].map((country) => [country, [KAKAO]])),
};

/** What people share with in this country. */
export const targetsFor = (country: string): ShareTarget[] => {
  const hidden = NOT_USED_IN[country] ?? [KAKAO, LINE];
  return TARGETS.filter((target) => !hidden.includes(target));
};
