import { DecorItemType } from '../../api/enums';
import type { UserInfo } from '../../api/records';
import type { ShopItemInfo } from '../../api/ShopAPI';

/** Whether the player wears it or has it in the room. */
export const isEquipped = (
  { id, decorItemType }: Pick<ShopItemInfo, 'id' | 'decorItemType'>,
  { userCharacter, userBackground, userDesk, userDeskItem, userPet }: UserInfo,
): boolean => {
  const inUse = {
    [DecorItemType.Character]: userCharacter.character.id,
    [DecorItemType.Background]: userBackground.background.id,
    [DecorItemType.Desk]: userDesk.desk.id,
    [DecorItemType.DeskItem]: userDeskItem?.deskItem.id,
    [DecorItemType.Pet]: userPet?.pet.id,
  };
  return inUse[decorItemType] === id;
};
