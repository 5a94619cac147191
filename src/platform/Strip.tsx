import { useImperativeHandle, useRef } from 'react';
import { FlatList } from 'react-native';
import type * as Contract from './contract';
import { useMouseScroll } from './useMouseScroll';

export const Strip = <Item,>({
  ref,
  items,
  itemWidth,
  keyOf,
  draw,
  locked = false,
  onScroll,
  style,
  contentStyle,
}: Contract.StripProps<Item>) => {
  const list = useRef<FlatList<Item>>(null);
  useMouseScroll(list, { locked });
  useImperativeHandle(ref, () => ({
    scrollTo: (offset, animated = true) => list.current?.scrollToOffset({ offset, animated }),
  }));
  return (
    <FlatList
      ref={list}
      horizontal
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => <>{draw(item, index)}</>}
      getItemLayout={(_, index) => ({ length: itemWidth, offset: itemWidth * index, index })}
      scrollEnabled={!locked}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => onScroll?.(nativeEvent.contentOffset.x)}
      style={style}
      contentContainerStyle={contentStyle}
    />
  );
};
