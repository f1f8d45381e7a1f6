import { type Ref, useImperativeHandle, useState } from 'react';

import { svgIcon } from '../ui';
import { ButtonSelectForm, type ButtonSelectFormProps } from './ButtonSelectForm';
import type { FieldColors } from './fieldColors';
import { fieldColorsOnWhite } from './fieldColorSets';
import { Selector, type SelectorProps } from './Selector';

type SelectorFieldProps<Item> = FieldColors &
  Pick<ButtonSelectFormProps, 'ref' | 'label' | 'messageError' | 'optional'> &
  Omit<SelectorProps<Item>, 'closeFunction'> & {
    /** For a screen that opens the list itself. */
    listRef?: Ref<{ open: () => void }>;
    /** Nothing while they are on their way: the field shows that, and opens nothing. */
    listItems?: readonly Item[];
    /** Only while they are missing: the list opens all the same, shows that it loads, and closes if nothing comes. */
    fetchItems?: () => Promise<void>;
    /** Asked before the list opens. */
    mayOpen?: () => boolean;
  };

/** Shows what is chosen out of a list, and opens that list. */
export function SelectorField<Item>({
  ref,
  listRef,
  listItems,
  fetchItems,
  mayOpen = () => true,
  actionItem,
  ...others
}: SelectorFieldProps<Item>) {
  const [isChoosing, setChoosing] = useState(false);
  const [hasFetched, setFetched] = useState(false);
  if (hasFetched) {
    setFetched(false);
    // Nothing has come.
    if (fetchItems) setChoosing(false);
  }

  const open = () => {
    setChoosing(true);
    void fetchItems?.().then(() => setFetched(true));
  };
  useImperativeHandle(listRef, () => ({ open }));

  return (
    <>
      <ButtonSelectForm
        ref={ref}
        {...fieldColorsOnWhite}
        {...others}
        labelAnimated
        textInput={others.currentSelected}
        // In a browser a field that takes no press could not have the focus back.
        isLoading={!listItems && !isChoosing}
        isChoosing={isChoosing}
        callbak={() => mayOpen() && open()}
        iconWidth={24}
        iconHeight={24}
        secondIcon={svgIcon('ChevronDown')}
      />
      {isChoosing && (
        <Selector
          {...others}
          listItems={fetchItems ? undefined : listItems}
          actionItem={(item) => {
            setChoosing(false);
            actionItem(item);
          }}
          closeFunction={() => setChoosing(false)}
        />
      )}
    </>
  );
}
