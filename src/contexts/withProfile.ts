import type { UserInfo, UserInfoAnswer } from '../api/records';
import { Translator } from '../i18n/Translator';

/** A player who hasn't chosen any names goes by the usual ones. */
export const withProfile = (userInfo: UserInfoAnswer['userInfo']): UserInfo => ({
  ...userInfo,
  userProfile: userInfo.userProfile ?? {
    creatorName: Translator.t('DefaultCreatorName'),
    viewerName: Translator.t('DefaultViewerName'),
  },
});
