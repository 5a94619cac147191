import { ImageAssets } from '../../kit/ImageAssets';

export const settingsPictures = () => [
  ImageAssets.picnicCloth,
  ImageAssets.laceCurtain,
  ImageAssets.settingsSecretCodeBanner,
  ImageAssets.yellowArrowButtonLeft,
  ImageAssets.settingTerms,
  ImageAssets.settingPrivacy,
  ImageAssets.settingApp,
  ImageAssets.settingLanguage,
  ImageAssets.settingVibration,
  ImageAssets.settingMusic,
  ImageAssets.settingAccount,
  ImageAssets.settingChannel,
  ImageAssets.settingLetter,
  ImageAssets.picnicGuest,
];
