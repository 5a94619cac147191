import { RecapAwardType } from '../../../api/enums';
import type { UserRecapAward } from '../../../api/RecapAPI';
import { ASSET_HOST } from '../../../platform/settings';

const foods = (folder: string, names: string) =>
  names.split(' ').map((name) => `${ASSET_HOST}/recap/foodEffects/${folder}/${name}.png`);

const GLACETTE_CONFETTI = foods(
  'glacette',
  'blueberry catPaw cup dalgona earth goldButton lemon melon peach shineMuscat stellemon strawberry tangerine',
);

/** What rains on the winner, by the game. */
export const CONFETTI: Record<RecapAwardType, readonly string[]> = {
  [RecapAwardType.Glacette]: GLACETTE_CONFETTI,
  [RecapAwardType.Collab]: GLACETTE_CONFETTI,
  [RecapAwardType.Delivery]: foods(
    'delivery',
    'chicken dessertBowl fries hamburger jajang maratang pizza ramen spicyChicken spicyMushroom udon',
  ),
  [RecapAwardType.Grill]: foods(
    'grill',
    'sausage corn shrimp cheeseBeef bacon pineapple marshmallow starMarshmallow bearMarshmallow giftPink giftMint',
  ),
  [RecapAwardType.Convenience]: foods(
    'convenience',
    'bananaMilk buldak buldakCarbo buldakOpen dubaiChoco gummyBears pobbiCoke mildRamyun onigiriFish ongiriSpicy rainbowJelly sandwiches wasabiChips',
  ),
  [RecapAwardType.HotSpring]: foods(
    'hotSpring',
    'onsenBread onsenCubs onsenDucks onsenEgg onsenGreenTea onsenSakuraJelly onsenSakuraTea onsenSushi',
  ),
  [RecapAwardType.WitchPot]: foods(
    'witchPot',
    'batAde bloodJuice candyApple catCake eggInHell pumpkinCake pumpkinSoup skullSoup witchPotionBlue witchPotionRed witchSoup zombieChicken zombieSmoothie',
  ),
  [RecapAwardType.Parfait]: foods(
    'parfait',
    'blueberry cheesecake cherry choco chocoHeart cookieandcream lemonScoop lemonStar marshmallow melon mintchoco mintchocoHeart ocean peach peachScoop soda soda2 strawberryScoop tropical vanilla watermelon',
  ),
  // The names of two files begin with a blank.
  [RecapAwardType.MegaMart]: foods(
    'megaMart',
    '%20megaBurger %20megaRice megaCatJelly megaPlatter megaSushi megaTonkatsu megaTteok',
  ),
  [RecapAwardType.Lunch]: foods(
    'lunch',
    'cheeseTonkatsu chicken chickenBanana chickenBananaVar grape hamburger hotdog kimbap sotteok watermelon yogurt',
  ),
};

/** All that the winner is shown with. */
export const picturesOf = ({ recapAward }: UserRecapAward): string[] => [
  recapAward.character.normalImage,
  recapAward.badgeImagePath,
  ...(CONFETTI[recapAward.awardType] ?? []),
];
