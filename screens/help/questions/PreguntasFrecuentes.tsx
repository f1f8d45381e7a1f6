/*
 * Shows frequently asked questions with one page for each topic, under a row of topic tabs. `page`
 * ties the tabs to the pager: a tap sets it directly, and a swipe sets it through `followSwipe`.
 * The open question is also held here, above the pages, so opening one closes the one before it,
 * even in another topic. A failed load shows a message and then leaves the screen.
 */
import { useState } from 'react';

import { Pager } from '@/app/carousel';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useLoad, useMessage, useOnMount, useParameters } from '@/app/screen';
import { BannerInformativo, blockTouches, estilosGenerales, InformationMark } from '@/app/ui';
import { ReportEvent } from '@/core/analytics';
import { dataOrThrow, listOf } from '@/services/answer';
import { getDynamicListData } from '@/services/dynamicLists';

import { type Question, TopicPage } from './TopicPage';
import { Topics } from './Topics';

interface Topic {
  categoria: string;
  pregunta: Question[];
}

/**
 * A response without the list is turned into an error, so that it reaches the failure handler of
 * `useLoad`. An empty list is valid and gives a screen without pages.
 */
async function loadTopics(): Promise<Topic[]> {
  const { PreguntasFrecuentes } = await dataOrThrow((callback) => getDynamicListData('PreguntasFrecuentes', callback));
  if (!PreguntasFrecuentes) throw new Error('There is no list of questions.');
  return PreguntasFrecuentes;
}

export function PreguntasFrecuentes({ navigation }: ScreenProps<'PreguntasFrecuentes'>) {
  const parameter = useParameters();
  const { message, showMessageAndLeave, requireNetwork } = useMessage();
  const [page, setPage] = useState(0);
  // Holds the question object itself, so two questions with the same text do not open together.
  const [openQuestion, setOpenQuestion] = useState<Question>();

  const back = () => navigation.replace('Ayuda');
  useOnMount(() => void ReportEvent.reportarFirebase(30));
  // Without a connection the `&&` stops before any request, and `topics` stays falsy, which hides
  // the content. Both failure paths receive `back`.
  const { data: topics, isLoading } = useLoad(
    async () => (await requireNetwork(back)) && loadTopics(),
    () => showMessageAndLeave('error_interno', back),
  );

  const followSwipe = (next: number) => {
    // The row of topics is about to scroll, and a tap would hit the wrong one.
    blockTouches();
    setPage(next);
  };

  return (
    <InnerScreen title="Preguntas frecuentes" onBack={back} hasOwnScroller {...{ message, isLoading }}>
      {topics && (
        <>
          <BannerInformativo icon={<InformationMark />} subtitle={parameter('TXT_PREGUNTAS_FRECUENTES')} />
          <Topics names={topics.map(({ categoria }) => categoria)} selected={page} onSelect={setPage} />
          <Pager
            page={page}
            onChange={followSwipe}
            pages={topics.map(({ categoria, pregunta }, index) => (
              <TopicPage
                key={index}
                name={categoria}
                questions={listOf(pregunta)}
                openQuestion={openQuestion}
                onToggle={(question) => setOpenQuestion(question === openQuestion ? undefined : question)}
              />
            ))}
            style={estilosGenerales.flex}
          />
        </>
      )}
    </InnerScreen>
  );
}
