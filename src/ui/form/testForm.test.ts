import { expect, test } from 'vitest'
import { testForm } from './testForm'

test('a long form is answered by what is asked, as it’s shown', () => {
  const form = testForm()
  const { fields } = form
  const wrong = () => Object.entries(fields).flatMap(([name, field]) => (field.error ? [name] : []))
  expect(form.check()).toBe(false)
  expect(wrong().join(' ')).toBe(
    'title lastName birthday citizenId marriage address profession years ownHome consent',
  )

  fields.title.value = { code: '1', label: 'นางสาว' }
  fields.lastName.value = ' ใจดี '
  fields.birthday.value = '1990-05-03'
  fields.marriage.value = { code: 'M', label: 'สมรส' }
  fields.address.value = '9/1'
  fields.profession.value = { code: 'P1', label: 'ครู' }
  fields.years.value = [5, 3]
  fields.ownHome.value = 'N'
  fields.consent.value = true
  // The spouse appears only now, and nobody has left it out yet.
  expect(wrong()).toEqual(['citizenId'])
  expect(form.check()).toBe(false)
  expect(wrong()).toEqual(['citizenId', 'spouse'])

  fields.nationality.value = { code: 'LA', label: 'ลาว' }
  fields.spouse.value = 'มานะ'
  expect(form.check()).toBe(true)
  const { citizenId, income, lastName } = form.answers
  expect([citizenId, income, lastName]).toEqual([undefined, '30000.00', 'ใจดี'])
})
