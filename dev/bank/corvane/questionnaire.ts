/*
 * Plays a daily questionnaire that hands out three questions one at a time and pays coins for the
 * answers. The caller passes the id of the question it has just finished to get the next, and
 * saves each response separately. The coins add up in one usualQuestionnaire call and are reported
 * with the last question.
 */
import type { Answers, Story } from '../story'
import type * as operations from './operations'

type Operations = typeof operations

const questions = [
  {
    questionCategory: 'MCQ',
    question: 'คุณใช้จ่ายกับอะไรมากที่สุดในแต่ละเดือน',
    options: ['อาหาร', 'ค่าเดินทาง', 'ค่าเช่าหรือผ่อนบ้าน', 'อื่นๆ'].map((description, place) => ({
      optionId: `O${place}`,
      description,
    })),
  },
  { questionCategory: 'TEXT', question: 'ถ้ามีเงินเพิ่มอีก 10,000 บาท คุณอยากทำอะไร' },
  {
    questionCategory: 'MCQ',
    question: 'คุณออมเงินบ่อยแค่ไหน',
    options: ['ทุกเดือน', 'บางเดือน', 'ยังไม่ได้ออม'].map((description, place) => ({
      optionId: `O${place}`,
      description,
    })),
  },
]

/** Questions are numbered from 1. */
const questionAfter = (questionId: string) => {
  // Because ids count from 1 and the array from 0, an id used as an index already points at the
  // following question: '1' leads to questions[1], sent as '2'. After '3' there is no entry, and
  // spreading undefined adds nothing, so questionId is sent alone.
  const place = Number(questionId)
  return { ...questions[place], questionId: questions[place] ? String(place + 1) : '' }
}

export const usualQuestionnaire = (): Answers<Operations> => {
  const coinsMapping = { mcqSingleChoice: 5, textType: 10 }
  // Not reset between rounds, so going through the questions twice adds to the first total.
  let coins = 0
  return {
    QuestionDailyQuota: () => ({ data: { isQuotaCompleted: false } }),
    QuestionConfiguration: () => ({
      data: { dailyQuestionLimit: questions.length, coinsMapping },
    }),
    QuestionData: (_call, { questionId }) => ({ data: questionAfter(questionId) }),
    SaveUserResponse: (_call, { questionId, answerId, answerDescription }) => {
      const { mcqSingleChoice, textType } = coinsMapping
      // A response without a description earns nothing. With an answerId it counts as a choice
      // worth 5, otherwise as free text worth 10, so answering all three gives 5 + 10 + 5 = 20.
      if (answerDescription) coins += answerId ? mcqSingleChoice : textType
      // Depends on the question's number alone, so the total is reported even when the last
      // response earned nothing.
      const last = Number(questionId) === questions.length
      return { data: last ? { coinsEarned: coins } : {} }
    },
  }
}

const questionnaire = (name: string, answers: Answers<Operations> = {}): Story<Operations> => ({
  name,
  deepLink: 'radezi://landing/landing?source=home',
  answers,
  walk: [
    'landing_coach_mark_button',
    'landing_coach_mark_button',
    'landing.coin_summary_key_mission_0',
  ],
})

export const questionnaireStories: Story<Operations>[] = [
  questionnaire('questionnaire'),
  questionnaire('questionnaire-done', {
    QuestionDailyQuota: () => ({ data: { isQuotaCompleted: true } }),
  }),
]
