import { Type } from 'typebox';
import type { ParfaitInfo, UserParfaitLevel } from '../../src/api/ParfaitInfo';
import { type Area, get, report } from '../core/area';
import type { Player } from '../core/player';
import { parfaitLevels, parfaitRecipes, parfaitStands, parfaitTheme } from './cafe';
import { endParfait } from './endParfait';
import { cafeOf } from './progress';

const userLevels = (player: Player): UserParfaitLevel[] => {
  const { uid } = player;
  const { level, gauge, isComplete } = cafeOf(player);
  return parfaitLevels
    .filter((parfaitLevel) => parfaitLevel.level <= level)
    .map((parfaitLevel) => {
      const isFull = isComplete || parfaitLevel.level < level;
      return {
        id: parfaitLevel.id,
        uid,
        parfaitLevelId: parfaitLevel.id,
        currentGauge: isFull ? parfaitLevel.maxGauge : gauge,
        isUnlocked: isFull,
        parfaitLevel,
      };
    });
};

const infoFor = (player: Player): ParfaitInfo => ({
  parfaitTheme,
  parfaitStands,
  parfaitLevels,
  userParfaitLevels: userLevels(player),
  parfaitRecipes: parfaitRecipes.map((recipe) => ({
    ...recipe,
    userParfaitRecipes: cafeOf(player).recipes.includes(recipe.id)
      ? [{ id: recipe.id, uid: player.uid, parfaitRecipeId: recipe.id }]
      : [],
  })),
});

export const parfait: Area = {
  path: '/parfait',
  routes: [
    get('/info', { version: Type.String() }, ({ player }) => ({ parfaitInfo: infoFor(player) })),

    endParfait,

    report('/userParfaitRecipe', { parfaitRecipeId: Type.Integer() }, ({ player, input }) => {
      const { recipes } = cafeOf(player);
      const id = input.parfaitRecipeId;
      if (parfaitRecipes.some((recipe) => recipe.id === id) && !recipes.includes(id)) {
        recipes.push(id);
      }
      return {};
    }),
  ],
};
