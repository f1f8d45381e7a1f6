import { type Ref, useImperativeHandle, useState } from 'react';

import { svgIcon } from '../ui';
import { ButtonSelectForm, type ButtonSelectFormProps } from './ButtonSelectForm';
import type { FieldColors } from './fieldColors';
import { fieldColorsOnWhite } from './fieldColorSets';
import { Selector, type SelectorProps } from './Selector';

type SelectorFieldProps<Item> = FieldColors &
  Pick<ButtonSelectFormProps, 'ref' | 'label' | 'messageError' | 'optional'> &
  Omit<SelectorProps<Item>, 'closeFunction'> & {
    listRef?: Ref<{ open: () => void }>;
    listItems?: readonly Item[];
    /** Set this only while the items are missing. If they still are after the call, the list closes again. */
    fetchItems?: () => Promise<void>;
    mayOpen?: () => boolean;
  };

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
    // If `fetchItems` is still set, the items are still missing.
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
        // While the list is open, the field stays enabled. Otherwise, browsers could not return the focus to it.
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
