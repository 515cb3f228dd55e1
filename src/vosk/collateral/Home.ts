import { signal } from '@preact/signals'
import type { DataOf } from '../../api/operation'
import { type Field, type Form, isSame } from '../../ui/form/Form'
import type { Choice } from '../../ui/form/options'
import { SuggestHolder } from '../../ui/form/SuggestHolder'
import { byOrder } from '../parts/byOrder'
import { wordsOf } from '../parts/LabelList'
import { asked } from '../parts/labels'
import type { VoskJourney } from '../VoskJourney'
import { type Appraisal, areaOf, flat } from './appraisal'
import { type Answers, aboutHome, homeForm, nothingTold, type Question } from './homeForm'
import { placeOf, wrongProjectName } from './homeRules'
import type { inquiryCollateralInformation } from './operations'
import type { Project, Projects } from './Projects'

type Known = DataOf<typeof inquiryCollateralInformation.data>

/** A home that the bank knows already, to choose from. */
export type HomeCard = NonNullable<Known['collateralCardList']>[number]

/** The home that secures the loan: what the bank knows of it, and what the customer tells. */
export class Home {
  readonly info: Partial<NonNullable<Known['collateralInfo']>>
  /** Whether it's bought now. Otherwise the customer owns it already. */
  readonly isNew: boolean
  /** Whether somebody else has described it, and the customer only joins. */
  readonly isTogether: boolean
  readonly cards: readonly HomeCard[]
  readonly form: Form<Answers>
  /** Whether the customer describes a home that isn't among the cards, and doesn't see them. */
  readonly another = signal(false)
  readonly developer: SuggestHolder
  readonly project: SuggestHolder
  /** The project that the other answers belong to. */
  private place: Project | undefined
  /** What was told of each home, by its card. The one without a card is described. */
  private told = new Map<string | undefined, Partial<Answers>>()
  /** The card that was chosen before the customer went to describe another home, and what was told of that then. */
  private left?: { card: HomeCard; another: Partial<Answers> }

  constructor(
    readonly known: Known,
    journey: VoskJourney,
    readonly projects: Projects,
  ) {
    this.info = known.collateralInfo ?? {}
    this.isNew = journey.isNewHome
    // Who only joins isn't always told so again.
    this.isTogether = (this.info.borrowerType || journey.application.borrowerType) === 'C'
    const hasCards =
      !this.isNew && !this.isTogether && journey.application.flowType === 'NON_REFERRAL_MORTGAGE'
    this.cards = hasCards ? byOrder(known.collateralCardList, ({ sequence }) => sequence) : []
    this.form = homeForm(this)
    journey.resume('home', this)
    this.developer = new SuggestHolder(this.form.fields.developer, {
      choices: () => this.findDevelopers(),
      wrong: wrongProjectName,
      onChoose: () => this.chooseDeveloper(),
    })
    this.project = new SuggestHolder(this.form.fields.project, {
      choices: () => this.findProjects(),
      wrong: wrongProjectName,
      onChoose: (project) => {
        if (!this.project.isOpen.value) return this.chooseProject()
        // The keyboard's key leads on to its plots.
        if (this.isNew) void this.projects.load({ project })
        return false
      },
    })
    this.place = this.form.values.project
  }

  /** What the bank calls something on the page, and what it says to do there. */
  words(code: string) {
    return wordsOf(this.known.labelList?.find(({ labelCode }) => labelCode === code))
  }

  word(code: string) {
    return this.words(code).label
  }

  /** When a question has its place on the page, and whether the bank asks it. */
  asks(code: Question, when: (answers: Answers) => unknown = () => true) {
    const shown = (answers: Answers) => Boolean(when(answers))
    return { shown, asked: asked<Answers>(this.known.labelList, code) }
  }

  /** Goes on with what the customer has changed and not sent. No home is put together from two. */
  resume(left: Home) {
    const { form, told } = left
    const { card } = form.fields
    if (!card.changed) return this.form.resume(form)
    const chosen = card.value
    const name = left.nameOf(chosen)
    const known = this.cards.find((one) => this.nameOf(one) === name)
    this.told = told
    this.tell({
      ...form.values,
      // The bank may no longer go by what it knows: then the same home is described. Otherwise one is chosen anew.
      ...(chosen && !known && (this.cards.length ? nothingTold : placeOf(chosen))),
      card: known,
    })
  }

  /** What a card is known by: its home, because the bank may number it anew. Of two alike, only the same list tells. */
  private nameOf(card: HomeCard | undefined) {
    if (!card) return
    const describe = ({ sequence, collateralSelected, ...home }: HomeCard) => JSON.stringify(home)
    const name = describe(card)
    const list = this.cards.map((one) => [one.sequence, describe(one)])
    const isAlone = list.filter(([, other]) => other === name).length === 1
    return isAlone ? name : JSON.stringify([card.sequence, list])
  }

  /** The bank has taken what the form holds. */
  settle() {
    this.form.settle()
    this.left = undefined
  }

  /** Turns to a home that the bank knows, or to the one that is described. The answers about a home go with it. */
  turnTo(chosen: HomeCard | undefined) {
    const { values } = this.form
    this.told.set(this.nameOf(values.card), aboutHome(values))
    this.tell({ ...(this.told.get(this.nameOf(chosen)) ?? nothingTold), card: chosen })
  }

  describeAnother() {
    const { card } = this.form.values
    this.turnTo(undefined)
    this.left = card && { card, another: aboutHome(this.form.values) }
    this.another.value = true
  }

  /** Brings the cards back. Who has told nothing of another home finds theirs chosen. */
  showCards() {
    this.another.value = false
    const { left } = this
    if (left && isSame(left.another, aboutHome(this.form.values))) this.turnTo(left.card)
  }

  /** The bank keeps the owners of one home alone. */
  own(ownership: Choice | undefined) {
    for (const [home, answers] of this.told)
      this.told.set(home, { ...answers, ownership: undefined })
    this.form.fields.ownership.value = ownership
  }

  private tell(answers: Partial<Answers>) {
    for (const [name, value] of Object.entries(answers)) {
      const field = this.form.fields[name as keyof Answers] as Field<unknown>
      field.begin(value)
    }
    this.place = this.form.values.project
  }

  /** A project goes with its developer. One that isn't in the lists may be any developer's. */
  chooseDeveloper() {
    const { developer, project, keptPrice } = this.form.fields
    const { code } = project.value ?? {}
    // The bank hasn't appraised another developer's.
    if (!code) keptPrice.value = ''
    const own = this.projects.projects(developer.value)
    if (developer.value && (!code || own.some((one) => one.code === code))) return
    project.value = undefined
    return this.chooseProject()
  }

  chooseProject() {
    const { project, plot, keptPrice } = this.form.fields
    const before = this.place
    this.place = project.value
    keptPrice.value = ''
    // Of a house that isn't in its lists the bank has told nothing.
    if (!before?.code) return this.load()
    plot.value = undefined
    return this.choosePlot()
  }

  async choosePlot() {
    const { fields } = this.form
    fields.plan.value = undefined
    fields.area.value = ''
    fields.keptPrice.value = ''
    const { plot } = this.form.values
    await this.load()
    // The customer may have gone on meanwhile.
    if (fields.plot.value === plot && !fields.area.value) this.takeArea()
  }

  /** The house is as large as the bank has measured it, until the customer tells otherwise. */
  takeArea() {
    const { values, fields } = this.form
    const area = areaOf(this.projects.house(values), values.construction?.code)
    if (area) fields.area.value = area
  }

  /** Another kind may be measured in another unit. */
  chooseConstruction() {
    const { values } = this.form
    const house = this.projects.house(values)
    if ([areaOf(house, flat), areaOf(house, '')].includes(values.area)) this.takeArea()
  }

  /** Who has chosen a project first finds its developer alone. */
  async findDevelopers() {
    await this.projects.load({})
    const { developer, project } = this.form.values
    return this.projects.developers(developer ? undefined : project)
  }

  async findProjects() {
    await this.developer.settle()
    await this.projects.load({})
    return this.projects.projects(this.form.values.developer)
  }

  async findPlots() {
    await this.load()
    return named(this.projects.plots(this.form.values), ({ plotNo }) => plotNo)
  }

  async findPlans() {
    await this.load()
    return named(this.projects.plans(this.form.values), ({ modelName }) => modelName)
  }

  /** Finds out which of the bank's developers, projects and houses is meant, or why its lists can't be had. */
  async findOut() {
    const missed = await this.load()
    if (!this.projects.developers(undefined).length) return missed
    await this.developer.settle()
    await this.project.settle()
    return this.load()
  }

  /** Fetches the lists that belong to what is told. */
  load() {
    return this.projects.load(this.isNew ? this.form.values : {})
  }
}

/** A plot or a kind of house has no code but its name. */
function named(houses: Appraisal[] = [], name: (house: Appraisal) => string | undefined): Choice[] {
  const names = new Set(houses.map((house) => name(house) ?? ''))
  return [...names].map((label) => ({ code: label, label }))
}
