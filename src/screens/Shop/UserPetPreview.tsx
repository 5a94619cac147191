import { PetMotionType } from '../../api/enums';
import { useAuth } from '../../contexts/AuthContext';
import { CfImage } from '../../kit/widgets/CfImage';
import { petSize } from '../../play/room/pet/petBox';

interface UserPetPreviewProps {
  petLeftPosition: number;
  sizeRatio?: number;
}

/** The player's pet on the edge of its parent, to be looked at only. */
export const UserPetPreview = ({ petLeftPosition, sizeRatio = 1 }: UserPetPreviewProps) => {
  const motions = useAuth().userInfo.userPet?.pet.petMotions;
  const idle = motions?.find(({ type }) => type === PetMotionType.Default);
  if (!idle) return null;
  const { width, height, overlap, leftMargin } = petSize(idle, sizeRatio);
  return (
    <CfImage
      uri={idle.motionImage}
      width={width}
      height={height}
      style={{
        position: 'absolute',
        top: overlap - height,
        left: petLeftPosition + leftMargin,
        width,
        height,
      }}
    />
  );
};
