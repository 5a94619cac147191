import { StyleSheet, View } from 'react-native';
import type { QuestTask } from '../../api/QuestAPI';
import { ImageAssets } from '../../kit/ImageAssets';
import { CfImage } from '../../kit/widgets/CfImage';
import { Picture } from '../../platform/pictures';
import { pictureOf, thingIn } from './decorRecord';
import { moneyPictureOf } from './questPictures';

interface Props {
  /** Any step, not only the current one. */
  currentQuest: QuestTask;
  width: number;
  height: number;
}

/** What a quest step pays. */
export const QuestRewardItem = ({ currentQuest, width, height }: Props) => {
  const thing = thingIn(currentQuest);
  return (
    <View style={{ width, height }}>
      {!thing ? (
        <Picture
          source={moneyPictureOf(currentQuest.amount)}
          fit="contain"
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <CfImage
          uri={pictureOf(thing)}
          width={width}
          height={height}
          style={StyleSheet.absoluteFill}
        />
      )}
      {currentQuest.itemType === 'character' && (
        <Picture
          source={ImageAssets.defaultFaceStop}
          fit="contain"
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
};
