import { Translator } from '../../i18n/Translator';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import { ThemeColors } from '../../kit/ThemeColors';
import { StrokeText } from '../../kit/widgets/StrokeText';

/** What is said to the player, in the middle of the stage. */
export const AnniversaryText = ({ text, isFestive }: { text: string; isFestive?: boolean }) => (
  <StrokeText
    text={text}
    fontFamily={Translator.t('font')}
    fontSize={0.028 * SCREEN_HEIGHT}
    color={isFestive ? ThemeColors.white : '#B26868'}
    strokeColor={isFestive ? ThemeColors.primary : ThemeColors.white}
    strokeWidth={(isFestive ? 0.005 : 0.008) * SCREEN_HEIGHT}
    align="center"
    numberOfLines={1}
    width={0.92 * SCREEN_WIDTH}
  />
);
