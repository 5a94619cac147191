import { Translator } from '../../../i18n/Translator';
import { Device } from '../../../platform/device';
import { Reports } from '../../../platform/reports';
import { Share } from '../../../platform/share';
import { COPY_LINK, type ShareTarget } from './shareTargets';

/**
 * Sends the gift's link the way the player chose. An app that doesn't open gives way to the phone's
 * share sheet, and where there is none the message is copied.
 */
export const shareGift = async (
  target: ShareTarget,
  link: string,
): Promise<'opened' | 'shared' | 'copied' | 'failed'> => {
  const { socialName, action, address } = target;
  Reports.event('gifticon_social_icon_click', { socialName });
  Reports.attribution('SHARE', { action });

  const message = `${Translator.t('messageTitle')}\n${Translator.t('messageBody')}\n${link}`;
  if (target !== COPY_LINK) {
    if (address && (await Device.openUrl(address(encodeURIComponent(message))))) return 'opened';
    if (await Share.text(message)) return 'shared';
  }
  return (await Device.copy(message)) ? 'copied' : 'failed';
};
