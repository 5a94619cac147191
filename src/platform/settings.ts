import { origin } from './origin';

/** Compiled in. A service whose setting is empty stays off. */
export const API_URL = origin;

/** The hosts of the pictures and sounds that aren't shipped. */
export const ASSET_HOST = origin;
export const SECOND_ASSET_HOST = origin;
export const IMAGE_CDN_URL = origin;
/** They send pictures as they are: another size would be the same file once more. */
export const PLAIN_HOSTS: readonly string[] = [origin];

export const PRIVACY_POLICY_URL = `${origin}/pages/privacy`;
export const TERMS_URL = `${origin}/pages/terms`;
export const CHANNEL_URL = `${origin}/pages/channel`;

export const CS_EMAIL_GLOBAL = 'help@glacette.example';

export const AD_SDK_KEY = '';
/** Under which the reports know the service that brings the ads. */
export const AD_PLATFORM_NAME = 'glacetteAds';

/** Changes with every bundle that is released. */
export const codePushVersion = '1.190.0';

/** Under which the stores know the game. */
export const PACKAGE_NAME = 'com.example.glacette';
