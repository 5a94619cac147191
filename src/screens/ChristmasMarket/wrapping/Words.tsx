import { type PlainKey, Translator } from '../../../i18n/Translator';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import { StrokeText } from '../../../kit/widgets/StrokeText';

/** A line across the wrapping table. */
export const Words = ({ text }: { text: PlainKey }) => (
  <StrokeText
    text={Translator.t(text)}
    fontSize={0.03 * SCREEN_HEIGHT}
    fontFamily={Translator.t('font')}
    color="white"
    strokeColor="#8a4f3d"
    strokeWidth={0.006 * SCREEN_HEIGHT}
    align="center"
    width={SCREEN_WIDTH}
  />
);
