import { StyleSheet, View } from 'react-native';
import type { AttendanceEvent } from '../../api/AttendanceAPI';
import { AttendanceRewardType } from '../../api/enums';
import { Fade } from '../../kit/widgets/Fade';
import { Picture } from '../../platform/pictures';
import { CoinDisplay } from '../../play/money/CoinDisplay';
import { GetMoney } from '../../play/money/GetMoney';
import { AttendanceProgressBar } from './AttendanceProgressBar';
import { EventGiftBox } from './EventGiftBox';
import { BACKGROUND } from './eventPictures';
import { Letter } from './Letter';
import { Step, type useAnniversary } from './useAnniversary';

type Props = Omit<ReturnType<typeof useAnniversary>, 'blowCandles'> & {
  attendanceEvent: AttendanceEvent;
};

/** Today's present, then its stamp in the letter, and another step on the way to the last day. */
export const AttendanceCmp = ({ attendanceEvent, step, reward, bonus, openGift }: Props) => {
  const isMoney = reward?.type === AttendanceRewardType.Money;
  return (
    <View style={StyleSheet.absoluteFill}>
      <Picture source={BACKGROUND} fit="cover" style={StyleSheet.absoluteFill} />
      <Letter
        rewards={attendanceEvent.attendanceRewards}
        stampedDay={step >= Step.Stamping ? reward?.day : undefined}
      />
      {reward && (
        <>
          <Fade isShown={step >= Step.Climbing} duration={300}>
            <AttendanceProgressBar
              day={reward.day}
              isRunning={step >= Step.Climbing}
              bonus={bonus}
              isBonusPaid={step >= Step.Bonus && bonus > 0}
              isOver={step >= Step.Resting}
            />
          </Fade>
          <Fade isShown={step < Step.Stamping} duration={300}>
            <EventGiftBox reward={reward} isOpen={step > Step.Gift} onPress={openGift} />
          </Fade>
        </>
      )}
      <CoinDisplay applyBasicPosition />
      {step === Step.Showing && isMoney && <GetMoney />}
      {step === Step.Bonus && bonus > 0 && <GetMoney />}
    </View>
  );
};
